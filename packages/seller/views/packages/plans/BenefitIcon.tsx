import { createElement, type ComponentType } from 'react';
import Advertised from 'lucide-react-native/icons/megaphone';
import Calendar from 'lucide-react-native/icons/calendar-days';
import Check from 'lucide-react-native/icons/circle-check';
import Cross from 'lucide-react-native/icons/x';
import Expert from 'lucide-react-native/icons/user-round-check';
import Eye from 'lucide-react-native/icons/eye';
import Photos from 'lucide-react-native/icons/camera';
import Rank from 'lucide-react-native/icons/rocket';
import Report from 'lucide-react-native/icons/chart-no-axes-combined';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { PackageBenefit } from './PackageBenefit';

type Icon = ComponentType<{ color?: string; size?: number }>;

/** By the back end’s keys. */
const benefitsImageMappings = new Map<string, Icon>([
  ['additional_contacts', Users],
  ['calendar', Calendar],
  ['leads', Users],
  ['manager', Expert],
  ['photos', Photos],
  ['reach', Advertised],
  ['report', Report],
  ['top_rank', Rank],
  ['visiblity_icon', Eye],
]);

const SIZE = 24;

// `SvgUri` loads anew with every function it is given.
const stayEmpty = (): void => undefined;

/** A tick, or a cross for what a package doesn’t have. */
export const FeatureItemIcon = ({ isMissing }: Pick<PackageBenefit, 'isMissing'>) =>
  isMissing ? <Cross color={ROLES.light.quiet} size={20} /> : <Check color={ROLES.light.success} size={20} />;

/** A benefit’s own picture. Its place stays free until that has come, and when it can’t be had. */
export const BenefitIcon = ({ benefit }: { benefit: PackageBenefit }) => {
  const { icon, iconUrl, isMissing } = benefit;
  const known = isMissing ? Cross : (benefitsImageMappings.get(icon) ?? Calendar);
  return (
    <View style={styles.place}>
      {iconUrl ? (
        <SvgUri key={iconUrl} height={SIZE} onError={stayEmpty} uri={iconUrl} width={SIZE} />
      ) : (
        createElement(known, { color: ROLES.light.text, size: SIZE })
      )}
    </View>
  );
};

const styles = StyleSheet.create({ place: { width: SIZE, height: SIZE } });
