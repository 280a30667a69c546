/*
 * Draws a sheet with an icon, a heading, some text and one closing button, and ties it to a name
 * in the store through useMortgageBS. The button and the sheet's own closing both end in close,
 * and onClose follows once the sheet has gone.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { MortgageBottomSheet } from '../kit/MortgageBottomSheet';
import { SolidButton } from '../kit/SolidButton';
import { Column } from '../kit/withSpacingProps';
import { useMortgageBS } from './useMortgageBS';

interface InfoBottomSheetProps {
  /** One of `MORTGAGE_BS_NAMES`. */
  name: string;
  icon?: ReactNode;
  /**
   * The heading element is drawn even without a title.
   */
  title?: string;
  /**
   * Left out when undefined, while an empty string still draws its text element.
   */
  subtitle?: string;
  /** Takes the subtitle’s place. */
  renderSubtitle?: () => ReactNode;
  ctaText?: string;
  /** On a screen as wide as the drawn one. */
  height: number;
  /** After every closing. */
  onClose?: () => void;
}

/** Tells a partner where something stands. */
export const InfoBottomSheet = ({
  name,
  icon,
  title,
  subtitle,
  renderSubtitle,
  ctaText = 'Close',
  height,
  onClose,
}: InfoBottomSheetProps) => {
  const [isVisible, toggle] = useMortgageBS(name);
  // Passes false explicitly. The toggle turns the state when it gets no boolean, so a press event
  // handed straight to it could reopen a closed sheet.
  const close = (): void => toggle(false);
  // A renderSubtitle that returns null or undefined falls back to subtitle. One that returns an
  // element does not, even if that element draws nothing.
  return (
    <MortgageBottomSheet
      footer={<SolidButton marginBottom={16} onPress={close} title={ctaText} />}
      isVisible={isVisible}
      onGone={onClose}
      snapPoints={[scale(height)]}
      toggleBottomSheet={close}
    >
      <Column gap={12} paddingBottom={16}>
        {icon}
        <RoleText kind="heading" style={styles.title}>
          {title}
        </RoleText>
        {renderSubtitle?.() ??
          (subtitle !== undefined && (
            <RoleText style={styles.centred} tone="quiet">
              {subtitle}
            </RoleText>
          ))}
      </Column>
    </MortgageBottomSheet>
  );
};

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  title: { marginTop: 12, fontSize: 18, textAlign: 'center' },
});
