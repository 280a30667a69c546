/** Whether the runtime decodes Base64 by itself, as a debugger's browser does. */
export const isDebuggingEnabled = typeof globalThis.atob === 'function';
