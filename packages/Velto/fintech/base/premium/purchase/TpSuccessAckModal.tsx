import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetWindow } from '@tavreno/common/ui/sheets/SheetWindow';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { trackEvent } from '../../shared/analytics';
import { purchaseEvents as events } from './purchaseEvents';
import { TpPlanAckCard } from './TpPlanAckCard';

export interface TpSuccessAckHandle {
  openModal: () => void;
}

interface TpSuccessAckModalProps {
  ref?: Ref<TpSuccessAckHandle>;
  /** The sheet is gone, and the buyer is to see their plan. */
  onClosed: () => void;
  /** The same, and then they say what home they look for. */
  onRequirement: () => void;
}

const CLOSE_DISTANCE = 100;

/** Thanks for a plan that was bought. */
export const TpSuccessAckModal = ({ ref, onClosed, onRequirement }: TpSuccessAckModalProps) => {
  const sheet = useSheet({ onClosed });
  const { open, close } = sheet;
  useImperativeHandle(
    ref,
    () => ({
      openModal: () => {
        trackEvent(events.SUCCESS_ACK, events.OPENED);
        open();
      },
    }),
    [open],
  );
  const leave = (event: string, whenGone?: () => void): void => {
    // Another press while it slides out is a slip.
    if (!sheet.isOpen()) return;
    trackEvent(events.SUCCESS_ACK, event);
    close('button', whenGone);
  };
  return (
    <SheetWindow sheet={sheet}>
      <SheetBackdrop sheet={sheet} style={styles.backdrop} />
      <SheetPanel sheet={sheet} style={{ maxHeight: 0.95 * getHeight() }}>
        <SheetGrip closeDistance={CLOSE_DISTANCE} holdsContent sheet={sheet} style={styles.grip}>
          <TpPlanAckCard
            closeSuccessModal={(whenGone) => leave(events.GIFT_CLICKED, whenGone)}
            onButtonPress={() => leave(events.PLAN_CLICKED)}
            onRequirementCtaClick={() => leave(events.REQUIREMENT_CLICKED, onRequirement)}
          />
        </SheetGrip>
      </SheetPanel>
    </SheetWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  grip: { flexShrink: 1 },
});
