/*
 * Shows a bottom sheet that a parent opens through a ref, with three ways on: see the plans, ask
 * for a call, or continue. Asking for a call keeps the sheet open and changes its texts and
 * buttons according to the state of the request. The other two close it through the same `close`
 * call, and the way to the plans is handed along as a second argument. The request's state lives
 * in the inner component, apart from the sheet's own.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUserPhoneNos } from '@tavreno/common/domain/accounts/UserSelectors';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { PREMIUM_PLAN_IMAGES } from '../../kit/PREMIUM_PLAN_IMAGES';
import { requestCallback } from '../../premiumPlanActions';

/**
 * A parent can open the sheet but not close it; closing is left to the sheet itself.
 */
export interface TpCallbackRequestSheetHandle {
  open: () => void;
}

interface ContentProps {
  onPlan: () => void;
  onContinue: () => void;
}

const Content = ({ onPlan, onContinue }: ContentProps) => {
  const { line } = useRoles();
  const dispatch = useSuiteDispatch();
  const phone = useSuiteSelector(getUserPhoneNos);
  // Undefined until a call is asked for, then 'asked' while the request runs. Success leads to
  // 'coming', which removes the call button; failure leads back to undefined, so the seeker can
  // try again.
  const [call, setCall] = useState<'asked' | 'coming'>();
  // The request's callbacks may run after the content has gone, and they read this ref to leave
  // the state alone then.
  const isHere = useRef(true);
  useEffect(() => {
    // Set again here and not just by `useRef`, because React's Strict Mode runs the cleanup and
    // the effect once more on the same ref, which would otherwise stay false.
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  // 'asked' is set before the dispatch, so the button is disabled while the request runs. The
  // second callback keeps 'coming' if it is already there, so a late failure can't take back a
  // call that was confirmed.
  const ask = (): void => {
    setCall('asked');
    dispatch(
      requestCallback(
        () => isHere.current && setCall('coming'),
        () => isHere.current && setCall((now) => (now === 'coming' ? now : undefined)),
      ),
    );
  };

  return (
    <>
      <KitImage source={PREMIUM_PLAN_IMAGES.callback} style={styles.picture} />
      <View style={styles.texts}>
        <RoleText kind="title" style={styles.centred}>
          {call === 'coming' ? 'We will call you' : 'Talk to owners, without brokerage'}
        </RoleText>
        <RoleText accessibilityLiveRegion="polite" style={styles.centred} tone="quiet">
          {call === 'coming'
            ? `Somebody from our team will call you${phone && ` on ${phone}`} soon.`
            : 'A premium plan brings you straight to owners, and a manager can look for homes with you.'}
        </RoleText>
      </View>
      <View style={styles.buttons}>
        <PrimaryButton onPress={onPlan} testID="nudgePlan" title="See the plans" />
        {call !== 'coming' && (
          <PressArea
            accessibilityState={{ busy: call === 'asked' }}
            disabled={call === 'asked'}
            onPress={ask}
            style={[styles.second, styles.framed, { borderColor: line }]}
            testID="nudgeCall"
          >
            <RoleText kind="button" tone={call === 'asked' ? 'quiet' : 'accent'}>
              {call === 'asked' ? 'One moment…' : 'Call me back'}
            </RoleText>
          </PressArea>
        )}
        <PressArea onPress={onContinue} style={styles.second} testID="nudgeContinue">
          <RoleText kind="button" tone="accent">
            {BUTTONS_TXT.CONTINUE_SEARCH}
          </RoleText>
        </PressArea>
      </View>
    </>
  );
};

interface TpCallbackRequestSheetProps {
  ref?: Ref<TpCallbackRequestSheetHandle>;
  /** Leads to the plans. The sheet has gone by then. */
  openPlan: () => void;
  /**
   * Handed to `useSheet` rather than called by the buttons, so the parent hears of the closing
   * from the sheet.
   */
  onClosed: () => void;
}

/** Tells a seeker of the plan: they can see it, be called about it, or go on. */
export const TpCallbackRequestSheet = ({ ref, openPlan, onClosed }: TpCallbackRequestSheetProps) => {
  const sheet = useSheet({ onClosed });
  const { open, close } = sheet;
  // The handle is built anew just when `open` changes, so the parent's ref stays stable between
  // renders.
  useImperativeHandle(ref, () => ({ open }), [open]);
  return (
    <Sheet sheet={sheet} style={styles.panel}>
      <View style={styles.content} testID="tpCallbackSheet">
        <Content onContinue={() => close('button')} onPlan={() => close('button', openPlan)} />
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  content: { alignItems: 'center', paddingHorizontal: 24, paddingBottom: 16 },
  picture: { width: 98, height: 123, marginTop: 12, marginBottom: 24 },
  texts: { gap: 8 },
  centred: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 10, marginTop: 24 },
  second: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  framed: { borderWidth: 1 },
});
