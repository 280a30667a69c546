import type { ReactNode } from 'react';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showModal } from '../../shared/modalBox';
import { FeatureItemIcon } from './BenefitIcon';
import { BenefitInfoModal } from './BenefitInfoModal';
import type { PackageBenefit, PackageFeaturesV2 } from './PackageBenefit';

interface BenefitRowProps {
  benefit: PackageBenefit;
  /** What brings it: its explanation shows the rest of that, too. */
  pckg: PackageFeaturesV2;
  /** In place of the tick. */
  icon?: ReactNode;
  /** By default only what has an explanation of its own can be asked about. */
  hasInfo?: boolean;
  /** In place of its text. */
  children?: ReactNode;
}

/** What a package brings, and a mark to press for more. */
export const BenefitRow = ({
  benefit,
  pckg,
  icon = <FeatureItemIcon isMissing={benefit.isMissing} />,
  hasInfo = benefit.infoTitle !== '',
  children = benefit.content,
}: BenefitRowProps) => {
  const explain = (): void =>
    showModal({
      disableSafeArea: true,
      renderedComponent: () => <BenefitInfoModal pckg={pckg} toolTipData={benefit.infoTitle} />,
    });
  return (
    <View style={styles.row} testID={`benefit_${benefit.name}`}>
      {icon}
      {typeof children === 'string' ? (
        <RoleText numberOfLines={2} style={styles.text} tone={benefit.isMissing ? 'quiet' : 'text'}>
          {children}
        </RoleText>
      ) : (
        children
      )}
      {hasInfo && (
        <PressArea
          accessibilityLabel={`More about ${benefit.content}`}
          hitSlop={14}
          onPress={explain}
          testID={`benefitInfo_${benefit.name}`}
        >
          <Info color={ROLES.light.quiet} size={16} />
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10, minHeight: 32 },
  text: { flexShrink: 1 },
});
