/*
 * Follows which root a registry hands out as bundles open, cover each other and close, without
 * mounting any navigator.
 */
import { createNavigationRegistry, type NavigationHolder } from './navigationRefs';

/**
 * The name tells holders apart where toEqual compares them by content; elsewhere identity decides.
 */
const holder = (name: string) => ({ current: { name } }) as unknown as NavigationHolder;

test('the bundle registered last is on top, and what it covered comes back', () => {
  const registry = createNavigationRegistry();
  const [calculators, news] = [holder('calculators'), holder('news')];
  expect(registry.getNavigationRef().current).toBeNull();

  registry.setNavigationRef('CALCULATOR', calculators);
  registry.setNavigationRef('NEWS', news);
  registry.setNavigationRef('SELLER', null);
  expect(registry.getNavigationRef()).toBe(news);

  // Registered again, CALCULATOR moves above NEWS. The removal that follows names a different
  // holder and so takes nothing away.
  registry.setNavigationRef('CALCULATOR', calculators);
  registry.removeNavigationRef('CALCULATOR', holder('a root that closes late'));
  expect(registry.getNavigationRef()).toBe(calculators);
  // Without a holder, all roots of the key go; a key that was never registered changes nothing.
  registry.removeNavigationRef('CALCULATOR');
  registry.removeNavigationRef('VELTO');
  expect(registry.getNavigationRef()).toBe(news);
  registry.removeNavigationRef('NEWS');
  expect(registry.getNavigationRef().current).toBeNull();
});

test('a bundle finds its own newest root, wherever that lies', () => {
  const { setNavigationRef, getNavigationRef, removeNavigationRef } = createNavigationRegistry();
  const [lower, upper, news] = [holder('lower'), holder('upper'), holder('news')];
  setNavigationRef('VELTO', lower);
  setNavigationRef('VELTO', upper);
  setNavigationRef('NEWS', news);
  expect([getNavigationRef('VELTO'), getNavigationRef()]).toEqual([upper, news]);
  // The roots are lower, upper, news. Only upper goes, so VELTO falls back to lower although news
  // lies on top.
  removeNavigationRef('VELTO', upper);
  expect(getNavigationRef('VELTO')).toBe(lower);
  expect(getNavigationRef('SELLER').current).toBeNull();
});
