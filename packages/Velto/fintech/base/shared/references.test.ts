import type { NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import type { ModalBoxHandle } from '@tavreno/common/ui/sheets/modalBoxFunctions';
import { getModalRef, popModalRef, setModalRef } from './modalRefs';
import {
  getNavigationRef,
  getNavigationRefV2,
  getTopBundleTag,
  removeNavigationRef,
  setNavigationRef,
} from './navigationRefs';
import { getOriginalSource, setOriginalSource } from './originalSource';

test('a bundle that comes again keeps its place under the later ones', () => {
  const [a, b, again] = [{}, {}, {}] as [NavigationHolder, NavigationHolder, NavigationHolder];
  setNavigationRef(a, 'A');
  setNavigationRef(b, 'B');
  setNavigationRef(again, 'A');
  setNavigationRef(null, 'C');
  expect([getNavigationRef(), getNavigationRefV2()]).toEqual([b, again]);
  removeNavigationRef();
  expect(getTopBundleTag()).toBe('A');
  expect(getNavigationRef()).toBe(again);
  removeNavigationRef();
  expect(getNavigationRef()).toEqual({ current: null });
  expect(getNavigationRefV2()).toBe(again);
});

test('the box that was mounted last opens', () => {
  const [lower, upper] = [{}, {}] as [ModalBoxHandle, ModalBoxHandle];
  popModalRef();
  for (const box of [lower, upper, null]) setModalRef(box);
  expect(getModalRef()).toBe(upper);
  popModalRef();
  expect(getModalRef()).toBe(lower);
});

test('the first source counts, unless another is forced', () => {
  setOriginalSource('push');
  setOriginalSource('deeplink');
  expect(getOriginalSource()).toBe('push');
  setOriginalSource('deeplink', true);
  expect(getOriginalSource()).toBe('deeplink');
});
