import { act, renderHook } from '@testing-library/react';
import { Toast } from '#/core/toast';
import { files } from '#/platform/files';
import { shrinkPicture } from '#/platform/pictures';
import { useKYCUpload } from './use-kyc-upload';

jest.mock('#/platform/pictures', () => ({ shrinkPicture: jest.fn() }));
jest.mock('#/core/player/selectors', () => ({ selectUserProfile: () => ({ ecrExternalID: '1' }) }));

interface Request {
  documentType: { fileData: string }[];
  answer: (answer?: object) => void;
}
const mockSent: Request[] = [];
jest.mock('#/core/store/store', () => ({
  getState: () => ({}),
  getStore: () => ({ dispatch: (request: unknown) => request }),
}));
jest.mock('#/api/back-office/verification', () => ({
  verificationApi: {
    endpoints: {
      uploadKYCVerificationDocuments: {
        initiate: (body: Request) =>
          new Promise((resolve) => mockSent.push({ ...body, answer: (data) => resolve({ data }) })),
      },
      getUserKYCVerificationDetails: { initiate: async () => ({ isSuccess: true, data: {} }) },
    },
  },
}));

let removed: string[];
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  mockSent.length = 0;
  removed = [];
  jest.spyOn(files, 'readBase64').mockImplementation(async (uri) => `content of ${uri}`);
  jest.spyOn(files, 'remove').mockImplementation(async (uri) => void removed.push(uri));
  jest.spyOn(Toast, 'error').mockImplementation(() => {});
});

const settle = (step: () => unknown = () => {}) =>
  act(async () => {
    step();
    await jest.advanceTimersByTimeAsync(0);
  });

async function open(...picked: { uri: string; size?: number; type?: string }[]) {
  const hook = renderHook(() => useKYCUpload('identity'));
  await settle(() => hook.result.current.handleFileSelection(picked));
  return hook;
}

test('a large picture goes out smaller and as what it has become, and its copies go', async () => {
  jest.mocked(shrinkPicture).mockResolvedValue('smaller');
  const { result, unmount } = await open({ uri: 'picture', size: 1_048_577, type: 'image/png' });
  await settle(() => result.current.handleUpload());
  expect(mockSent[0]?.documentType[0]?.fileData).toBe('data:image/jpeg;base64,content of smaller');
  expect(removed).toEqual(['smaller']);
  unmount();
  expect(removed).toEqual(['smaller', 'picture']);
});

test('one file that cannot be read keeps all of them back', async () => {
  jest.mocked(files.readBase64).mockRejectedValueOnce(new Error('gone'));
  const { result } = await open({ uri: 'a' }, { uri: 'b' });
  await settle(() => result.current.handleUpload());
  expect(mockSent).toEqual([]);
  expect(Toast.error).toHaveBeenCalledTimes(1);
  expect(result.current.selectedFiles).toHaveLength(2);
});

test.each(['cancel', 'close'])('nothing is sent after a %s while files are prepared', async (way) => {
  let finishReading = (_: string) => {};
  jest.mocked(files.readBase64).mockReturnValueOnce(new Promise((resolve) => (finishReading = resolve)));
  const { result, unmount } = await open({ uri: 'a' });
  await settle(() => result.current.handleUpload());
  await settle(way === 'close' ? unmount : () => result.current.cancelUploadHandler());
  await settle(() => finishReading('late'));
  expect(mockSent).toEqual([]);
  expect(Toast.error).not.toHaveBeenCalled();
});

test('a cancelled upload that ends late leaves the next one alone', async () => {
  const { result } = await open({ uri: 'a' });
  await settle(() => result.current.handleUpload());
  await settle(() => result.current.cancelUploadHandler());
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(result.current.upload).toBeUndefined();

  await settle(() => result.current.handleUpload());
  mockSent[0]?.answer();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(mockSent).toHaveLength(2);
  expect(result.current.upload).toBeDefined();
});
