import { osRelease } from '@tavreno/common/platform/platform';

export const ANDROID_READ_EXTERNAL_STORAGE_PERMISSIONS = [
  'android.permission.READ_EXTERNAL_STORAGE',
] as const;
export const ANDROID_READ_MEDIA_IMAGES_PERMISSIONS = ['android.permission.READ_MEDIA_IMAGES'] as const;
/** The user may allow all pictures, or only some. */
export const ANDROID_READ_MEDIA_VISUAL_USER_SELECTED_PERMISSIONS = [
  'android.permission.READ_MEDIA_IMAGES',
  'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
] as const;

/** What an Android phone has to allow before a picture can be chosen. */
export const getMediaPermissions = () => {
  const version = Number(osRelease().split('.', 1)[0]);
  if (version < 13) return ANDROID_READ_EXTERNAL_STORAGE_PERMISSIONS;
  return version === 13
    ? ANDROID_READ_MEDIA_IMAGES_PERMISSIONS
    : ANDROID_READ_MEDIA_VISUAL_USER_SELECTED_PERMISSIONS;
};
