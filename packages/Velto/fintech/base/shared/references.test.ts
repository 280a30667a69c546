/*
 * Checks the module state behind the modal boxes and the original source, which lasts from one
 * call to the next.
 */
import type { ModalBoxHandle } from '@tavreno/common/ui/sheets/modalBoxFunctions';
import { getModalRef, popModalRef, setModalRef } from './modalRefs';
import { getOriginalSource, setOriginalSource } from './originalSource';

test('the box that was mounted last opens', () => {
  const [lower, upper] = [{}, {}] as [ModalBoxHandle, ModalBoxHandle];
  // Nothing is mounted yet, and popping the empty list changes nothing. The null below isn't
  // pushed either, so `upper` stays on top.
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
