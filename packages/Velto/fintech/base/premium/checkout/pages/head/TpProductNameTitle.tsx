import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { TpCustomCheckoutProductName } from './TpCustomCheckoutProductName';

/** Names what is being bought. */
export const TpProductNameTitle = ({ title }: { title: string }) => {
  const [isLong, setLong] = useState(false);
  return (
    <View style={styles.row}>
      <BaseText look={[TEXT_STYLES.note, styles.prefix, isLong && styles.beforeLong]}>
        {checkoutStrings.buying}
      </BaseText>
      <TpCustomCheckoutProductName
        onTitleLayout={({ nativeEvent }) => setLong(nativeEvent.lines.length > 1)}
        style={styles.name}
        title={title}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  prefix: { width: 50, color: COLORS.white60 },
  beforeLong: { transform: [{ translateX: -10 }] },
  name: { maxWidth: '75%' },
});
