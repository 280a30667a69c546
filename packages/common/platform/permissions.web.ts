/** The browser asks by itself, when something needs a permission. */
export const askForPermissions = async (_permissions: readonly string[]): Promise<boolean> => true;
