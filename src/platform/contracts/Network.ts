/** Null as long as the device doesn't know. */
export type Connection = boolean | null;

export type Network = {
	isConnected(): Promise<Connection>;
	/** Calls the listener with the state as it is now and with every change. */
	subscribe(listener: (connected: Connection) => void): () => void;
};
