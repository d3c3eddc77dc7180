/** The states and provinces that addresses shorten. */
export const stateCodes: Readonly<Record<string, string>> = Object.fromEntries(
	`AL Alabama,AK Alaska,AZ Arizona,AR Arkansas,CA California,CO Colorado,CT Connecticut,DE Delaware,FL Florida,GA Georgia,
	HI Hawaii,ID Idaho,IL Illinois,IN Indiana,IA Iowa,KS Kansas,KY Kentucky,LA Louisiana,ME Maine,MD Maryland,
	MA Massachusetts,MI Michigan,MN Minnesota,MS Mississippi,MO Missouri,MT Montana,NE Nebraska,NV Nevada,NH New Hampshire,
	NJ New Jersey,NM New Mexico,NY New York,NC North Carolina,ND North Dakota,OH Ohio,OK Oklahoma,OR Oregon,PA Pennsylvania,
	RI Rhode Island,SC South Carolina,SD South Dakota,TN Tennessee,TX Texas,UT Utah,VT Vermont,VA Virginia,WA Washington,
	WV West Virginia,WI Wisconsin,WY Wyoming,DC D.C.,AB Alberta,BC British Columbia,MB Manitoba,NB New Brunswick,
	NL Newfoundland and Labrador,NS Nova Scotia,ON Ontario,QC Quebec,SK Saskatchewan`
		.split(',')
		.map((entry) => [entry.trim().slice(3), entry.trim().slice(0, 2)]),
);
