/*
 * Shows the name of one plan on a gradient and, where asked, its picture and a subtitle. The plan
 * is looked up in the store by its id, and what it lacks is filled in from the looks of its type,
 * so the header can be drawn before the plan is there.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getSpecificInsurancePlan } from '../insurancePlans';
import { getBackColors, insuranceSubtitleMapper } from './planLooks';

interface InsuranceAddonHeaderProps {
  type: string;
  insurancePlanId: number;
  /** On the page of the protections: with the plan's picture, and for how long it holds. */
  isISP?: boolean;
}

/** What a plan is called. */
export const InsuranceAddonHeader = ({ type, insurancePlanId, isISP = false }: InsuranceAddonHeaderProps) => {
  const { card, inset } = useRoles();
  // The selector is made anew on each render; shallowEqual keeps a new object with the same fields
  // from causing another one.
  const plan = useSuiteSelector(getSpecificInsurancePlan(insurancePlanId), shallowEqual);
  const { heading, image } = getBackColors(type);
  // An empty title gives way to the heading too, which ?? would not do.
  const title = plan?.tileTitleText || heading;
  const subtitle = insuranceSubtitleMapper[plan?.policyType ?? ''];
  return (
    <Gradient colors={[inset, card]} style={styles.header}>
      {isISP && <KitImage resizeMode="contain" source={plan?.tileImageUrl || image} style={styles.picture} />}
      <View style={isISP && styles.texts}>
        <RoleText kind="heading">{title}</RoleText>
        {isISP && subtitle && (
          <RoleText kind="note" tone="quiet">
            {subtitle}
          </RoleText>
        )}
      </View>
    </Gradient>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 16 },
  picture: { width: 48, height: 48 },
  texts: { flex: 1, gap: 2 },
});
