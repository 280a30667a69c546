/** Kinds of pictures, as the back end names them. */
export const PICTURE_KINDS = { person: 'profile_image', firm: 'firm_logo' } as const;
export type PictureKind = keyof typeof PICTURE_KINDS;

/** A picture that was sent and isn’t saved yet. */
export interface NewPicture {
  /** Of the copy on the phone. */
  uri: string;
  md5: string;
}

/** A picture’s address has its name in it. Nothing where it has none: then there is nothing to replace. */
const nameIn = (address: string): string | undefined => /[0-9a-f]{32}/.exec(address)?.[0];

/** What the notice of a new picture says. */
export const pictureNotice = (kind: PictureKind, { md5 }: NewPicture, replaced: string) => ({
  md5,
  attrId: PICTURE_KINDS[kind],
  ...(nameIn(replaced) && nameIn(replaced) !== md5 && { previousMd5: nameIn(replaced) }),
});

/** Addresses of pictures have a word in them in the place of a size. */
export const inSize = (address: string, size: 'medium' | 'large' = 'medium'): string =>
  address.replace('version', size);
