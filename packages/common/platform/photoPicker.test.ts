import { NativeModules } from 'react-native';
import { PhotoRefused, pickPhotos } from './photoPicker';

const PHOTO = { uri: 'file:///1.jpg', name: '1.jpg', type: 'image/jpeg' };
const picker = jest.fn();

beforeEach(() => {
  NativeModules.PhotoPicker = { pickPhotos: picker };
});
afterEach(() => {
  delete NativeModules.PhotoPicker;
});

test('whoever picks nothing has no photos, and nobody gets more than were asked for', async () => {
  picker.mockResolvedValueOnce(null).mockResolvedValueOnce([PHOTO, PHOTO, PHOTO]);
  await expect(pickPhotos('camera')).resolves.toEqual([]);
  await expect(pickPhotos('gallery', 2)).resolves.toEqual([PHOTO, PHOTO]);
});

test('a refusal can be told from a fault', async () => {
  picker
    .mockRejectedValueOnce(Object.assign(new Error('No'), { code: 'REFUSED' }))
    .mockRejectedValueOnce(new Error('The disk is full'));
  await expect(pickPhotos('camera')).rejects.toBeInstanceOf(PhotoRefused);
  await expect(pickPhotos('camera')).rejects.not.toBeInstanceOf(PhotoRefused);
});
