import type { FrameLocator, Locator, Page } from 'playwright-core';

/** What the bundles asked of the host, as the page keeps it. */
export interface HostCall {
  module: string;
  method: string;
  args: unknown[];
}

export class Phone {
  constructor(
    readonly page: Page,
    /** What is drawn on the phone. */
    readonly screen: FrameLocator,
  ) {}

  /** The calls of one method, with their arguments. */
  async calls(method: string): Promise<unknown[][]> {
    const log = await this.page.evaluate(() => (window as unknown as { hostLog: HostCall[] }).hostLog);
    return log.filter((call) => call.method === method).map(({ args }) => args);
  }

  /** The root on top shows something of its own: its stored state is there. */
  untilOpen(): Promise<void> {
    return this.screen
      .locator('.screen:not(.home, .beneath, :has(.splash))')
      .filter({ hasText: /\S/ })
      .waitFor();
  }

  /** Back on the native app's own start. */
  untilHome(): Promise<void> {
    return this.screen.locator('.home:not(.beneath)').waitFor();
  }

  pressBack(): Promise<void> {
    return this.page.getByRole('button', { name: 'Back', exact: true }).click();
  }

  /** Closes what is open and opens a root, in the same running phone. */
  async openRoot(root: string): Promise<void> {
    const choice = this.page.getByRole('combobox', { name: 'Root', exact: true });
    await choice.selectOption('');
    await choice.selectOption(root);
    await this.untilOpen();
  }

  /** Who is logged in on the native side, by what is stored. */
  get user(): Locator {
    return this.page.getByRole('combobox', { name: 'Logged in on the native side' });
  }

  /** What a screen of the native app, or of another bundle, asks for. */
  async ask(action: string, params?: object): Promise<void> {
    await this.screen.locator('body').evaluate(
      (_body, event) => {
        const { NewBridgeModule } = globalThis.tavrenoHost?.nativeModules ?? {};
        (NewBridgeModule as { sendNavigationEvent(event: object): void }).sendNavigationEvent(event);
      },
      { action, params },
    );
    await this.untilOpen();
  }
}

export type Open = (choices: Record<string, string>) => Promise<Phone>;

export interface Journey {
  name: string;
  walk(open: Open): Promise<void>;
}

/** A road that a person walks, from the host's call to what they came for. */
export const journey = (name: string, walk: Journey['walk']): Journey => ({ name, walk });
