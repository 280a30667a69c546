import { nativeModule } from './nativeModule';

export interface PhotoMetadataModule {
  /** What the camera wrote into the photo: when and where it was taken, and how. */
  readMetadata(path: string): Promise<Record<string, unknown> | null>;
}

export const readPhotoMetadata = async (path: string): Promise<Record<string, unknown>> => {
  const host = nativeModule<PhotoMetadataModule>('PhotoMetadata');
  if (!host) throw new Error('PhotoMetadata not found');
  return (await host.readMetadata(path)) ?? {};
};
