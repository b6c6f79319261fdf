import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Toast } from '#/core/toast';
import { Button } from '#/ui/buttons/Button';
import { CardTemplate } from '#/ui/cards/CardTemplate';
import { DashboardComponentTitle } from '#/ui/sections/DashboardComponentTitle';
import { ScrollableCardsSection } from '#/ui/sections/ScrollableCardsSection';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

export const title = 'Sections with cards';
export const group = 'Content';
export const caption = 'A row of cards on the home screen, also before it is there';

const raffles = ['Lantern festival', 'Crown drops', 'A trip to the lake'].map((name, id) => ({ id, name }));

export function Example() {
  const [state, setState] = useState<'loading' | 'fetching' | 'shown'>('shown');
  const width = useWindowDimensions().width - scale(40);
  return (
    <ScrollView style={styles.screen}>
      <ScrollableCardsSection
        title={
          <DashboardComponentTitle
            title="Raffles"
            onSeeAllPress={() => Toast.info({ message: 'All raffles' })}
          />
        }
        dataItems={raffles}
        isInitialLoading={state === 'loading'}
        isFetching={state === 'fetching'}
        renderItem={({ name }) => (
          <CardTemplate
            title={name}
            tagTitle="Ends in 3 days"
            bottomContent={<Button title="Join the draw" />}
            style={{ width }}
          />
        )}
      />
      <ScrollableCardsSection title="Loading" isInitialLoading renderItem={() => <CardTemplate />} />
      <View style={styles.buttons}>
        {(['shown', 'fetching', 'loading'] as const).map((name) => (
          <Button key={name} title={`Show the raffles as ${name}`} onPress={() => setState(name)} />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  buttons: { gap: scale(8), padding: scale(20) },
});
