// Nothing to simulate on a phone.
export {};
