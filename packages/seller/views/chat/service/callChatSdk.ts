import { chatSdk } from '@tavreno/common/platform/chatSdk';
import type { ChatSdkModule } from '@tavreno/common/platform/chatTypes';
import { QUICKBLOX_CONFIG } from '@tavreno/common/shared/constants/chatSettings';
import { inTime } from './inTime';
import { startChatRun, type ChatRun } from './startChatRun';

/** How long the SDK may take. */
const PATIENCE = 30_000;

let setUp: Promise<void> | undefined;

/** Once, before the first call. */
const prepare = async (): Promise<ChatSdkModule> => {
  const sdk = chatSdk();
  setUp ??= sdk.init(QUICKBLOX_CONFIG).catch((error: unknown) => {
    setUp = undefined;
    throw error;
  });
  await setUp;
  return sdk;
};

/** Has the SDK do something, and measures it. It always ends. */
export const callChatSdk = async <Value>(
  run: ChatRun,
  call: (sdk: ChatSdkModule) => Promise<Value>,
  about?: Readonly<Record<string, string | number>>,
): Promise<Value> => {
  const measured = startChatRun(run, about);
  try {
    const value = await inTime(prepare().then(call), PATIENCE);
    measured.succeed();
    return value;
  } catch (error) {
    measured.fail(error);
    throw error;
  }
};
