import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { ValueSlider } from '@tavreno/common/ui/choices/ValueSlider';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { DarkLook, useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { Examples } from './Examples';

const PLACES = ['All', 'Baner', 'Aundh', 'Koregaon Park', 'Viman Nagar'];
const TENURES = ['Months', 'Years'] as const;
const AMOUNTS = { min: 100_000, max: 100_000_000 };

const Page = () => {
  const { page, line } = useRoles();
  const [place, setPlace] = useState('All');
  const [tenure, setTenure] = useState<(typeof TENURES)[number]>('Years');
  const [amount, setAmount] = useState(5_000_000);
  const [isBusy, setBusy] = useState(false);
  const pay = (): void => {
    setBusy(true);
    setTimeout(() => setBusy(false), 2000);
  };
  return (
    <View style={[styles.page, { backgroundColor: page }]}>
      <View style={styles.inset}>
        <RoleText kind="title">Pay your rent</RoleText>
        <RoleText tone="quiet">With a credit card, and by the 5th of each month</RoleText>
      </View>
      <ChipRow>
        {PLACES.map((name) => (
          <Chip key={name} isSelected={name === place} label={name} onPress={() => setPlace(name)} />
        ))}
      </ChipRow>
      <Card extra={<RoleText tone="accent">Change</RoleText>} style={styles.card} title="Your landlord">
        <RoleText>Meera Kulkarni</RoleText>
        <RoleText kind="note" tone="quiet">
          Account that ends in 4021
        </RoleText>
        <View style={{ height: 1, backgroundColor: line }} />
        <RoleText tone="success">The account is verified</RoleText>
        <RoleText tone="danger">The card has expired</RoleText>
      </Card>
      <Card style={styles.card} title={`₹ ${amount.toLocaleString('en-IN')}`}>
        <ValueSlider
          name="Amount"
          onChange={setAmount}
          range={AMOUNTS}
          value={amount}
          valueText={`${amount} rupees`}
        />
        <Choice label="Tenure in" onChange={setTenure} options={TENURES} value={tenure} />
      </Card>
      <View style={styles.inset}>
        <PrimaryButton isBusy={isBusy} onPress={pay} title="Pay rent" />
        <PrimaryButton disabled onPress={pay} title="Disabled" />
      </View>
    </View>
  );
};

export const RolesPart = () => (
  <Examples>
    <Page />
    <DarkLook value>
      <Page />
    </DarkLook>
  </Examples>
);

const styles = StyleSheet.create({
  page: { paddingVertical: 24, rowGap: 16 },
  inset: { marginHorizontal: 16, rowGap: 8 },
  card: { marginHorizontal: 16, rowGap: 8 },
});
