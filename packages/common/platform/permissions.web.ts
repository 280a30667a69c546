import { nativeModule } from './nativeModule';

export interface PermissionDesk {
  mayUse(permission: string): boolean;
}

/** The host page answers for the person. */
export const askForPermissions = async (permissions: readonly string[]): Promise<boolean> => {
  const desk = nativeModule<PermissionDesk>('PermissionDesk');
  return permissions.every((permission) => desk?.mayUse(permission) ?? true);
};
