import { useState } from 'react';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import { Carousel } from '@tavreno/common/ui/lists/Carousel';
import { SectionTileCard } from '@tavreno/common/ui/sections/SectionTileCard';
import { TestimonialStars } from '@tavreno/common/ui/sections/TestimonialStars';
import { TextWrapper } from '@tavreno/common/ui/sections/TextWrapper';
import { TncLinkText } from '@tavreno/common/ui/sections/TncLinkText';
import { AppText } from '@tavreno/common/ui/text/AppText';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { Example, Examples } from './Examples';

const homeLoans = {
  image: COMMON_ICONS.tavrenoLogo,
  content: {
    title: 'Instant Loans',
    subtitle: 'Multi-purpose high loan amount with no restrictions on usage',
  },
};
const lost = { image: '', content: { title: 'Home search', subtitle: 'Buy, Rent & P.G.' } };
const FAQS = [
  { qus: 'How do I pay my rent?', ans: 'With any card. All about it: https://example.com/rent.' },
  {
    qus: 'When does my landlord get the money, and what happens when a bank holiday comes between?',
    ans: 'Within two working days.',
  },
];
const CITIES = ['Pune', 'Mumbai', 'Bengaluru'].map((key) => ({ key }));
const TEXT = { fontSize: 16, lineHeight: 24 };

export const SectionsPart = () => {
  const [opened, setOpened] = useState('nothing');
  return (
    <Examples>
      <Example title="SectionTileCard">
        <SectionTileCard onPress={(tile) => setOpened(tile.id ?? '')} />
      </Example>
      <Example title="Long texts">
        <SectionTileCard data={homeLoans} />
      </Example>
      <Example title="Without its picture">
        <SectionTileCard data={lost} />
      </Example>
      <Example title="Loading">
        <SectionTileCard isFetched={false} />
      </Example>
      <Example title="Texts side by side">
        <SectionTileCard
          data={{ image: COMMON_ICONS.tavrenoLogo, content: { title: 'Pune', subtitle: 'City' } }}
          horizontal
        />
      </Example>
      <Example title="On the first screens of a new user">
        <SectionTileCard data={homeLoans} source="fromNewOnBoarding" />
      </Example>
      <Example style={{ marginHorizontal: 16 }} title="TextWrapper, loading three lines, then one">
        <TextWrapper isFetched={false} placeholderLines={3} style={TEXT} />
        <TextWrapper isFetched={false} placeholderStyle={{ marginTop: 24, width: 120, height: 16 }} />
      </Example>
      <Example title="TncLinkText">
        <TncLinkText openLink={({ title = '' }) => setOpened(title)} />
      </Example>
      <Example title="The link alone, bold">
        <TncLinkText isBold label="Terms and Condition" openLink={({ url }) => setOpened(url)} text="" />
      </Example>
      <Example style={{ marginHorizontal: 16 }} title="FaqAccordionItem">
        {FAQS.map((item, index) => (
          <FaqAccordionItem
            key={item.qus}
            index={index}
            item={item}
            showDivider={index === 0}
            trackEvent={(_wasExpanded, { question }) => setOpened(question)}
          />
        ))}
      </Example>
      <Example style={{ marginHorizontal: 16 }} title="FaqAccordionItem, found by a search">
        <FaqAccordionItem item={FAQS[0]} searchWords="rent" showDivider={false} />
      </Example>
      <Example style={{ marginHorizontal: 16, rowGap: 8 }} title="TestimonialStars">
        <TestimonialStars rating={3} />
        <TestimonialStars colour="#ffd700" emptyColour="#ffffff" rating={4.5} size={32} />
      </Example>
      <Example title="Carousel: it turns by itself">
        <Carousel
          autoPlay
          data={CITIES}
          height={48}
          renderItem={({ item }) => <AppText style={{ padding: 16 }}>{item.key}</AppText>}
          scrollAnimationDuration={2000}
        />
      </Example>
      <Example style={{ marginHorizontal: 16 }} title="Opened last">
        <AppText>{opened}</AppText>
      </Example>
    </Examples>
  );
};
