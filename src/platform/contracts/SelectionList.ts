export type SelectionListRow<Value extends string> = {
	readonly value: Value;
	readonly label: string;
};

export type SelectionListProps<Value extends string> = {
	readonly rows: readonly SelectionListRow<Value>[];
	readonly value?: Value;
	/** Says what is chosen here. */
	readonly label: string;
	readonly onChange: (value: Value) => void;
	/** A wheel that stands open. Otherwise the list lies unseen over its parent and opens from it. */
	readonly isWheel: boolean;
	/** The list opens from its parent. */
	readonly onOpen?: () => void;
	readonly testID?: string;
};
