/*
 * Shows the steps of adding a sub-broker in one sheet. The parent holds the number of the step,
 * and this component looks up the title and content for it. A step moves on by calling
 * `onValidate` with another number, which goes straight to the parent's `setChildIndex`. Closing
 * runs through the sheet, and the parent's `onClose` is handed over as `onClosed`.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { ListingCapStep } from './caps/ListingCapStep';
import { EnterSubBrokerPhone } from './EnterSubBrokerPhone';
import { NewSubBrokerStep } from './NewSubBrokerStep';
import { SubBrokerCreated } from './SubBrokerCreated';
import { VerifyOtp } from './VerifyOtp';

const { CREATE_SUB_BROKER, SET_SUB_BROKER_LISTING_CAP, VERIFY_OTP } = SELLER_CONSTANTS;

interface StepProps {
  /**
   * Takes the step to show next, not the one just finished: 2 brings up `VerifyOtp`.
   */
  onValidate: (step: number) => void;
  onClose: () => void;
}

interface Step {
  title?: string;
  render: (props: StepProps) => ReactElement;
}

/**
 * Steps 4 and 6 show the same content and differ only in `isManageListingTrue`. Step 5 has no
 * title, so the sheet gets no heading there. Callers pass these numbers, so renumbering affects
 * them as well.
 */
const STEPS: Readonly<Record<number, Step>> = {
  1: { title: CREATE_SUB_BROKER, render: (props) => <EnterSubBrokerPhone {...props} /> },
  2: { title: VERIFY_OTP, render: (props) => <VerifyOtp {...props} /> },
  3: { title: CREATE_SUB_BROKER, render: (props) => <NewSubBrokerStep {...props} /> },
  4: {
    title: SET_SUB_BROKER_LISTING_CAP,
    render: (props) => <ListingCapStep {...props} isManageListingTrue={false} />,
  },
  5: { render: (props) => <SubBrokerCreated {...props} /> },
  6: {
    title: SET_SUB_BROKER_LISTING_CAP,
    render: (props) => <ListingCapStep {...props} isManageListingTrue />,
  },
};

interface CreateSubBrokerModalProps {
  isASBVisible: boolean;
  /** It is gone. */
  onClose: () => void;
  /** The step, from 1. */
  childIndex: number;
  setChildIndex: (step: number) => void;
}

/** Takes somebody into the team, and shares out what each of them may list. */
export const CreateSubBrokerModal = ({
  isASBVisible,
  onClose,
  childIndex,
  setChildIndex,
}: CreateSubBrokerModalProps) => {
  const sheet = useSheet({ isOpen: isASBVisible, onClosed: onClose });
  // A number without a step, such as 0, gives the default title over an empty sheet, since
  // `render` is then undefined and is skipped below.
  const { title, render } = STEPS[childIndex] ?? { title: CREATE_SUB_BROKER };
  return (
    <Sheet
      avoidsKeyboard
      header={
        title && (
          <RoleText kind="heading" style={styles.title}>
            {title}
          </RoleText>
        )
      }
      sheet={sheet}
    >
      {render?.({ onValidate: setChildIndex, onClose: () => sheet.close('button') })}
    </Sheet>
  );
};

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, fontSize: 18, lineHeight: 24, textAlign: 'center' },
});
