import { setTimeout as wait } from 'node:timers/promises';
import type { FrameLocator, Locator, Page } from 'playwright-core';

type Spot = readonly [x: number, y: number];

/** Nearer than this, in points, two spots may be one to the app. */
const BROAD = 40;

/** Where each phone was pressed last. */
const pressedSpots = new WeakMap<Page, Spot>();

/** The middle of a thing of the app. What lies around the phone, on another app's sheet or in a page that is shown has none. */
const spotOf = (thing: Locator): Promise<Spot | undefined> =>
  thing.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const isOfApp = window.parent !== window && window.parent === window.top;
    return isOfApp && !element.closest('dialog') ? [x + width / 2, y + height / 2] : undefined;
  });

let doClicksLook = false;

/**
 * The app takes a quick press at one spot for a second tap. A person first looks at what has come there, and so does every
 * click. Who wants a second tap takes `dblclick`.
 */
const lookBeforeClicks = (page: Page): void => {
  if (doClicksLook) return;
  doClicksLook = true;
  const locators = Object.getPrototypeOf(page.locator('body')) as Locator;
  const { click, dblclick } = locators;
  locators.click = async function lookAndClick(this: Locator, options) {
    // A button whose price has just come is drawn anew. A click waits for that by itself, a look doesn't.
    const spot = await eventually(async () => {
      // What is drawn anew meanwhile is found again by the next lines.
      await this.scrollIntoViewIfNeeded(options).catch((error: Error) => {
        if (!error.message.includes('not attached')) throw error;
      });
      return spotOf(this);
    });
    const last = pressedSpots.get(this.page());
    if (spot && last && Math.hypot(spot[0] - last[0], spot[1] - last[1]) < BROAD) await wait(500);
    if (spot) pressedSpots.set(this.page(), spot);
    await click.call(this, options);
  };
  locators.dblclick = async function rememberSpot(this: Locator, options) {
    const spot = await spotOf(this);
    if (spot) pressedSpots.set(this.page(), spot);
    await dblclick.call(this, options);
  };
};

export class Phone {
  constructor(
    readonly page: Page,
    /** What is drawn on the phone. */
    readonly screen: FrameLocator,
    /** As if a file of the app had changed. */
    readonly edit: () => void,
  ) {
    lookBeforeClicks(page);
  }

  /** What the bundles asked of one of the host's methods: the arguments of each call. */
  async calls(method: string): Promise<unknown[][]> {
    const log = await this.page.evaluate(() => window.hostLog);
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

  /** Android hands a code in a text message over to the app. On an iPhone its owner types what the message says. */
  async typeCode(field: Locator): Promise<void> {
    if (!this.page.url().includes('os=ios')) return;
    const message = this.screen.getByRole('log', { name: 'Text message' }).last();
    await field.fill(/\d{6}/.exec(await message.innerText())?.[0] ?? '');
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

  /** The names of the stored entries that hold a text, in capitals or not. */
  async storedWith(text: string): Promise<string[]> {
    const stored = await this.page.evaluate(() => Object.entries(localStorage));
    const holds = ([, content]: [string, string]) => content.toLowerCase().includes(text.toLowerCase());
    return stored.filter(holds).map(([name]) => name);
  }

  /** Holds a thing in its middle, once it rests, and lets it go further down. */
  async pullDown(thing: Locator, distance: number): Promise<void> {
    await thing.hover();
    const box = await thing.boundingBox();
    if (!box) throw new Error('There is nothing to pull');
    const { mouse } = this.page;
    const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
    await mouse.move(x, y);
    await mouse.down();
    // As a finger does: a busy machine would else see the whole way at once.
    for (let step = 1; step <= 10; step += 1) {
      await mouse.move(x, y + (distance * step) / 10);
      await wait(20);
    }
    await mouse.up();
  }

  /** For what must not be written: stores write what changed well within this time. */
  async letStoresWrite(): Promise<void> {
    await wait(500);
  }

  /** Ends the trouble that a journey began with. */
  async endTrouble(path: string): Promise<void> {
    const answer = await this.page.request.post('/api/_control', { data: { path, trouble: 'none' } });
    if (!answer.ok()) throw new Error(await answer.text());
  }
}

const LIMIT = 15_000;

/** Tries again until it holds. For what no element on the page tells. */
export const eventually = async <Result>(attempt: () => Promise<Result>): Promise<Result> => {
  const end = Date.now() + LIMIT;
  for (;;) {
    try {
      return await attempt();
    } catch (error) {
      if (Date.now() > end) throw error;
      await wait(100);
    }
  }
};

/** Opens the host's page with these choices: the query parameters of its address. */
export type Open = (choices: Record<string, string>) => Promise<Phone>;

export interface Journey {
  name: string;
  walk(open: Open): Promise<void>;
}

/** A road that a person walks, from the host's call to what they came for. */
export const journey = (name: string, walk: Journey['walk']): Journey => ({ name, walk });

/** Somebody else's phone beside this one, before the same back end. It is put away at the end. */
export const besideAnother = async (
  { page }: Phone,
  choices: Record<string, string>,
  walk: (other: Phone) => Promise<void>,
): Promise<void> => {
  const context = await page.context().browser()?.newContext({ viewport: page.viewportSize() });
  if (!context) throw new Error('There is no browser');
  try {
    const other = await context.newPage();
    await other.goto(new URL(`/?${new URLSearchParams(choices)}`, page.url()).href);
    await walk(new Phone(other, other.frameLocator('iframe'), () => {}));
  } finally {
    await context.close();
  }
};

const SMALL_IPHONE = { os: 'ios', size: '320x568' };

/** One that is walked a second time, on the smallest iPhone. */
export const journeyOnBoth = (name: string, walk: Journey['walk']): Journey[] => [
  journey(name, walk),
  journey(`${name}, on a small iPhone`, (open) => walk((choices) => open({ ...SMALL_IPHONE, ...choices }))),
];
