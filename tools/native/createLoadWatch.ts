type Load = (id: number) => unknown;
type Factory = (
  global: object,
  require: Load,
  importDefault: Load,
  importAll: Load,
  ...rest: unknown[]
) => void;
type Define = (factory: Factory, id: number, ...rest: unknown[]) => void;

/** Watches which modules run in a runtime, and what each of them needs while it loads. */
export const createLoadWatch = () => {
  /** Each comes after all that it needed. */
  const ran: number[] = [];
  const needs = new Map<number, Set<number>>();
  const readers = new Set<number>();
  /** Parts of a circle. Only the one that it was entered by is sure to find the others as it needs them. */
  const entangled = new Set<number>();
  /** Those that are loading now, each for the one before it. */
  const loading: number[] = [];

  const noted = (load: Load): Load => {
    const notedLoad = (id: number): unknown => {
      const asking = loading.at(-1);
      if (asking !== undefined) needs.get(asking)?.add(id);
      const place = loading.indexOf(id);
      if (place >= 0) loading.slice(place + 1).forEach((inner) => entangled.add(inner));
      return load(id);
    };
    return Object.assign(notedLoad, load);
  };

  const watched =
    (factory: Factory, id: number): Factory =>
    (global, require, importDefault, importAll, ...rest) => {
      needs.set(id, new Set());
      loading.push(id);
      try {
        factory(global, noted(require), noted(importDefault), noted(importAll), ...rest);
      } finally {
        loading.pop();
      }
      ran.push(id);
    };

  return {
    ran,
    /** To be called before the runtime loads its first bundle. */
    follow: (context: object): void => {
      let define: Define | undefined;
      Object.defineProperty(context, '__d', {
        get:
          (): Define =>
          (factory, id, ...rest) =>
            define?.(watched(factory, id), id, ...rest),
        set: (given: Define) => {
          define = given;
        },
      });
    },
    /** Something was read that may have changed by the time when a bundle opens. */
    noteRead: (): void => {
      const reader = loading.at(-1);
      if (reader !== undefined) readers.add(reader);
    },
    /** Which of the modules since the first `start` could as well have run earlier, one by one, in this order. */
    couldRunEarlier: (start: number): number[] => {
      const bound = new Set<number>();
      const later = ran.slice(start);
      // In a circle the binding one may come after those that need it, so this goes on until nothing is new.
      for (let known = -1; known !== bound.size;) {
        known = bound.size;
        for (const id of later)
          if (readers.has(id) || [...(needs.get(id) ?? [])].some((needed) => bound.has(needed)))
            bound.add(id);
      }
      return later.filter((id) => !bound.has(id) && !entangled.has(id));
    },
  };
};

export type LoadWatch = ReturnType<typeof createLoadWatch>;
