/*
 * Checks which permissions each Android release leads to.
 */
import { osRelease } from '@tavreno/common/platform/platform';
import { getMediaPermissions } from './getMediaPermissions';

jest.mock('@tavreno/common/platform/platform');

// "12.1" counts as 12. "Baklava" gives NaN, which is neither below 13 nor equal to it, so it gets
// the same as 14.
test.each([
  ['12.1', ['READ_EXTERNAL_STORAGE']],
  ['13', ['READ_MEDIA_IMAGES']],
  ['14', ['READ_MEDIA_IMAGES', 'READ_MEDIA_VISUAL_USER_SELECTED']],
  ['Baklava', ['READ_MEDIA_IMAGES', 'READ_MEDIA_VISUAL_USER_SELECTED']],
])('Android %s asks for %j', (release, names) => {
  jest.mocked(osRelease).mockReturnValue(release);
  expect(getMediaPermissions()).toEqual(names.map((name) => `android.permission.${name}`));
});
