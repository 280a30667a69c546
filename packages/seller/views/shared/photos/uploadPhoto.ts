import { from, map, switchMap, type Observable } from 'rxjs';
import type { Ajax } from '@tavreno/common/frame/network/ajax';
import { photoContent } from '@tavreno/common/platform/photoContent';
import type { PickedPhoto } from '@tavreno/common/platform/photoPicker';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getAPIUrl } from '../sellerHosts';

/** What the service says of a photo that it has taken. What it doesn’t say is empty. */
export interface UploadedPhoto {
  /** By which the other services know the photo. */
  md5_hash: string;
  /** Which room it shows. */
  tag: string;
  tag_id: string;
}

/** The photo’s name in the form, and in the answer. */
const ENTRY = '1';

const readUpload = (answer: unknown): UploadedPhoto => {
  const { md5_hash, tag, tag_id } = fieldsOf(fieldsOf(fieldsOf(answer).tag_data)[ENTRY]);
  return { md5_hash: textOf(md5_hash), tag: textOf(tag), tag_id: String(tag_id ?? '') };
};

/** Sends a photo to the service that keeps photos and sees what is on them. It is nobody’s until a notice says whose. */
export const uploadPhoto = (
  photo: PickedPhoto,
  { ajax, loginAuthToken }: { ajax: Ajax; loginAuthToken: string },
): Observable<{ response: UploadedPhoto }> =>
  from(photoContent(photo)).pipe(
    switchMap((content) => {
      const form = new FormData();
      form.append(ENTRY, content);
      return ajax.post(getAPIUrl('media', 'photos/tags'), form, { login_auth_token: loginAuthToken });
    }),
    map(({ response }) => ({ response: readUpload(response) })),
  );
