/*
 * Draws a customer's review as a card of fixed width: the client, the stars beside purchasedAt,
 * the text, and the plan. An entry comes as loose fields, so its texts pass through textOf and the
 * nested ones through fieldsOf before they are drawn. The client and plan rows are exported and
 * take plain strings, so they can be used without the card. Colours come from useRoles instead of
 * being fixed in the styles.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { TestimonialStars } from '@tavreno/common/ui/sections/TestimonialStars';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GradientBorder } from '@tavreno/common/ui/surfaces/GradientBorder';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

interface TestimonialClientRowProps {
  imageUrl: string;
  name: string;
  city: string;
}

/**
 * Name and city keep to one line each. An empty city drops its line whole, or the word before it
 * would stand alone.
 */
export const TestimonialClientRow = ({ imageUrl, name, city }: TestimonialClientRowProps) => {
  // The inset colour lies behind the photo and shows wherever the image doesn't cover it.
  const { inset } = useRoles();
  return (
    <View style={styles.client}>
      <KitImage resizeMode="cover" source={imageUrl} style={[styles.photo, { backgroundColor: inset }]} />
      <View style={styles.fill}>
        <RoleText numberOfLines={1}>{name}</RoleText>
        {city !== '' && (
          <RoleText kind="note" numberOfLines={1} tone="quiet">
            {`${otherServicesStrings.from} ${city}`}
          </RoleText>
        )}
      </View>
    </View>
  );
};

/**
 * The name takes the width that the icon leaves, so a long one is cut within the row instead of
 * running past it.
 */
export const TestimonialPlanRow = ({ icon, planName }: { icon: string; planName: string }) => (
  <View style={styles.plan}>
    <KitImage resizeMode="contain" source={icon} style={styles.planIcon} />
    <RoleText kind="note" numberOfLines={1} style={styles.fill}>
      {planName}
    </RoleText>
  </View>
);

interface TestimonialCardProps {
  data: AnswerFields;
  style?: StyleProp<ViewStyle>;
}

/** What a customer says, and of which plan. */
export const TestimonialCard = ({ data, style }: TestimonialCardProps) => {
  const { card, inset, line } = useRoles();
  // Ratings may be numbers or text; parseInt keeps the whole stars, so 4.5 and '4.5' both give 4.
  const { reviews, ratings, clientImage, name, city } = data;
  // These three sit one level deeper than the rest of the entry.
  const { icon, plan_name: planName, purchasedAt } = fieldsOf(data.extraFields);
  return (
    <Gradient colors={[inset, card]} style={[styles.card, style]}>
      <GradientBorder borderRadius={RADIUS} borderWidth={1} gradientProps={{ colors: [line, card] }} />
      <TestimonialClientRow city={textOf(city)} imageUrl={textOf(clientImage)} name={textOf(name)} />
      <View style={styles.row}>
        <TestimonialStars rating={parseInt(String(ratings), 10)} />
        <RoleText kind="note" tone="quiet">
          {textOf(purchasedAt)}
        </RoleText>
      </View>
      <RoleText numberOfLines={5} style={styles.review}>
        {textOf(reviews)}
      </RoleText>
      <TestimonialPlanRow icon={textOf(icon)} planName={textOf(planName)} />
    </Gradient>
  );
};

/**
 * Shared by the card and its border, whose corners would part if they differed. The card above
 * reads it only when it renders, but the styles read it at once, so it must stay above them.
 */
const RADIUS = 16;

const styles = StyleSheet.create({
  card: { width: 254, gap: 12, padding: 16, borderRadius: RADIUS },
  client: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  photo: { width: 30, height: 30, borderRadius: 15 },
  fill: { flex: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
  review: { flex: 1 },
  plan: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  planIcon: { width: 16, height: 16 },
});
