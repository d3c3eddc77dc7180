/** Of a window whose height in points leaves little room around pictures. */
export const isShortScreen = (height: number) => height < 700;
