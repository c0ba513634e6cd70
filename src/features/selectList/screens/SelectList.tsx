import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { Container, sharedStyles } from '@/ui/layout/Container';
import { Loading } from '@/ui/loading/Loading';
import type { Routes } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';

import { SelectListItem } from '../components/SelectListItem';
import { Lists, searchEntries, type SelectEntry } from '../models';
import { useSelectEntries } from '../useSelectEntries';

/** Shows one list of choices and hands the chosen one back. */
export const SelectList = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'SelectList'>>();
  const { color } = useTheme();
  const [text, setText] = useState('');
  const { entries, isLoading, retry } = useSelectEntries(params.status, params.exchangeName);

  const select = (entry: SelectEntry) => {
    params.callbackData(params.status, entry);
    navigation.goBack();
  };

  const nothing = (
    <View style={styles.nothing}>{isLoading ? <Loading size="small" /> : <Empty tryAgain={retry} />}</View>
  );

  return (
    <Container>
      <View style={[sharedStyles.full, { backgroundColor: color.COLOR_SURFACE_100 }]}>
        <HeaderBack navigation={navigation} title={params.headerTitle} />
        {params.searchable && <SearchInput autoFocus value={text} onChangeText={setText} />}
        <FlatList
          data={searchEntries(entries, text)}
          keyExtractor={(_entry, index) => String(index)}
          renderItem={({ item }) => (
            <SelectListItem
              data={item}
              onSelect={select}
              exchange={params.status === Lists.Exchanges}
              selectedValue={params.selectedValue}
            />
          )}
          ListEmptyComponent={entries.length ? undefined : nothing}
          keyboardShouldPersistTaps="always"
          contentContainerStyle={styles.list}
        />
      </View>
    </Container>
  );
};

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingTop: 10 }, nothing: { flex: 1, minHeight: 200 } });
