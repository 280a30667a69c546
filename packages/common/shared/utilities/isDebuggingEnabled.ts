/** A runtime with a decoder for Base64 is a browser's, so a debugger's. */
export const isDebuggingEnabled = typeof globalThis.atob === 'function';
