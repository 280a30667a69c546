import type { FrameLocator, Page } from 'playwright-core';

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

  pressBack(): Promise<void> {
    return this.page.getByRole('button', { name: 'Back', exact: true }).click();
  }
}

export type Open = (choices: Record<string, string>) => Promise<Phone>;

export interface Journey {
  name: string;
  walk(open: Open): Promise<void>;
}

/** A road that a person walks, from the host's call to what they came for. */
export const journey = (name: string, walk: Journey['walk']): Journey => ({ name, walk });
