/*
 * Ties one long-lived FieldControl to a component. The control pushes state out through setState,
 * and each changed render is handed back to it.
 */
import type { Ref } from 'react';
import { useImperativeHandle, useLayoutEffect, useState } from 'react';
import { FieldControl } from './FieldControl';
import type { FieldProfile } from './fieldProfiles';
import type { FieldProps, FieldState } from './fieldProps';

/** A field's state and its control, which the parent reaches by reference. */
export const useField = (
  profile: FieldProfile,
  props: FieldProps,
  ref: Ref<FieldControl> | undefined,
): [FieldState, FieldControl] => {
  // The initializer runs at mount, so a later change of profile doesn't reach the control.
  const [control] = useState(() => new FieldControl(profile, props));
  const [state, setState] = useState(control.state);
  useImperativeHandle(ref, () => control, [control]);
  // Must stay above the update: effects run in written order.
  useLayoutEffect(() => control.attach(setState), [control]);
  useLayoutEffect(() => control.update(props, state), [control, props, state]);
  return [state, control];
};
