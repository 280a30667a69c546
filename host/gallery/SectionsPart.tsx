import { useState } from 'react';
import { SectionTileCard } from '@tavreno/common/ui/sections/SectionTileCard';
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
      <Example style={{ marginHorizontal: 16 }} title="Opened last">
        <AppText>{opened}</AppText>
      </Example>
    </Examples>
  );
};
