/*
 * Checks the two bodies built from a photo list: the extra data of a repost and the payload that
 * ties photos to a listing. The lists begin with ADD_PHOTO, as they do in the state, so the first
 * real photo is at place 1.
 */
import { ADD_PHOTO, type TaggedPhoto } from './listingPhotoActions';
import { generateSelfUploadPayload, getRepostExtraData, updateTagData } from './photoLists';

const photo = (hash: string): TaggedPhoto => ({
  uri: `file:///${hash}.jpg`,
  name: `${hash}.jpg`,
  type: 'image/jpeg',
  coverImgData: hash,
  tag: 'Kitchen',
  tagId: '7',
});

test('a repost tells the cover only when it brings the first photos', () => {
  const photos = [ADD_PHOTO, photo('a'), photo('b')];
  expect(getRepostExtraData(photos, undefined, '2027-01-05', 0)).toEqual({
    available_from: '2027-01-05',
    cover_image_url: expect.stringMatching(/photos\/a\.jpg$/),
  });
  // The url of a chosen cover wins over the address made from the hash of photo a.
  expect(getRepostExtraData(photos, { url: 'https://x/b' }, undefined, 0).cover_image_url).toBe(
    'https://x/b',
  );
  // With a count of 3 the cover is left out, although the list has photos.
  expect(getRepostExtraData(photos, undefined, '2027-01-05', 3)).toEqual({ available_from: '2027-01-05' });
  expect(getRepostExtraData([ADD_PHOTO], undefined, '2027-01-05', 0)).toEqual({
    available_from: '2027-01-05',
  });
});

test('a corrected room goes up without the number of the old one', () => {
  // Place 1 is photo a. Its tagId '7' becomes empty, so the payload has no tag_id at all.
  const photos = updateTagData([ADD_PHOTO, photo('a')], 'Hall', 1);
  expect(generateSelfUploadPayload(photos, '42')).toEqual({
    flat_id: '42',
    files: [{ md5_hash: 'a', tag: 'Hall' }],
  });
});
