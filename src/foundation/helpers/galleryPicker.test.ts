import { AppDialog } from '@/navigation/AppDialog';
import { filePicker } from '@/platform/filePicker';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';

import { ImagePicker } from './ImagePicker';
import { MediaFilePicker } from './MediaFilePicker';

const answerWith = (...answers: PermissionStatus[]) => jest.spyOn(permissions, 'request').mockResolvedValue(answers);
const showError = jest.spyOn(AppDialog, 'showDialogError').mockReturnValue(undefined);
const pick = jest.spyOn(filePicker, 'pick');

beforeEach(() => jest.clearAllMocks());

test.each<[PermissionStatus[], boolean, boolean]>([
  [['granted', 'blocked'], true, false],
  [['unavailable', 'denied'], true, false],
  [['denied', 'denied'], false, false],
  [['denied', 'blocked'], false, true],
])(
  'with the permissions %p the gallery opens: %p, the settings are offered: %p',
  async (answers, opens, isExplained) => {
    answerWith(...answers);
    pick.mockResolvedValue(undefined);
    const callback = jest.fn();
    await MediaFilePicker.selectFromGallery(callback);
    expect(callback.mock.calls).toEqual(opens ? [[{ didCancel: true }]] : []);
    expect(showError).toHaveBeenCalledTimes(isExplained ? 1 : 0);
  },
);

test('what the caller asks for goes before the usual', async () => {
  answerWith('granted');
  const photo = { uri: 'file:///a.jpg' };
  pick.mockResolvedValueOnce([photo]).mockRejectedValueOnce(new Error('Damaged'));
  const callback = jest.fn();
  await ImagePicker.selectFromGallery(callback, { quality: 0.5 });
  await MediaFilePicker.selectFromGallery(callback, { mediaType: 'video' });

  expect(pick.mock.calls).toEqual([
    [{ media: 'photo', limit: undefined, quality: 0.5 }],
    [{ media: 'video', limit: 5, quality: 0.4 }],
  ]);
  expect(callback.mock.calls).toEqual([[{ assets: [photo] }], [{ assets: [] }]]);
});
