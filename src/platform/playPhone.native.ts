// A phone is one.
export {};
