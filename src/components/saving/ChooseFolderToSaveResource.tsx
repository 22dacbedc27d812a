/*
 * Shows a sheet with folders as checkboxes, a way to a new folder, and buttons to cancel or
 * confirm. The folders come from a request, while the choice lives in local state as a list of
 * ids; the two are brought together on confirming. Nothing is saved here: the chosen folders go to
 * the caller through `onSubmit`.
 */
import { useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { useRequest } from '@/foundation/hooks/useRequest';
import type { ResourceType } from '@/foundation/records/content';
import type { FolderRecord } from '@/foundation/records/myContent';
import type { EntityId } from '@/foundation/records/paging';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';
import { myFolderRequests } from '@/services/myFolderRequests';

import { NetWorkImage } from '../basics/NetWorkImage';
import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';
import { LoadProblem } from '../states/LoadProblem';
import { SheetButtons } from './SheetButtons';

interface Props {
  type: ResourceType;
  resourceId: EntityId;
  title: string;
  buttonTitle: string;
  /** Folders that are chosen from the start. */
  lstSavedFolder?: readonly FolderRecord[];
  /** Gets the chosen folders in their order, after the sheet has closed. */
  onSubmit: (folders: FolderRecord[]) => void;
  /**
   * Called without closing this sheet first, unlike `onSubmit`.
   */
  onCreateFolderRequest: () => void;
  closeDialog: () => void;
}

/**
 * One shared array, so that the fallbacks keep their identity from render to render and the list
 * isn't handed new data each time.
 */
const NONE: FolderRecord[] = [];

/** Lets a member choose folders for an item among those that don't hold it yet. */
export const ChooseFolderToSaveResource = ({
  type,
  resourceId,
  title,
  buttonTitle,
  lstSavedFolder = NONE,
  onSubmit,
  onCreateFolderRequest,
  closeDialog,
}: Props) => {
  const { data, isLoading, problem, retry } = useRequest([type, resourceId], async () => {
    const all = await myFolderRequests.getListMyFoldersRequest(type, resourceId);
    // The flag is text, so it is compared with 'True'; a plain truth test would take any non-empty
    // text for a yes.
    return all.filter(({ is_flagged }) => is_flagged !== 'True');
  });
  // Ids are kept as strings, so that a number and its text compare as equal. The starting choice
  // is read on the first render only; a later change of `lstSavedFolder` has no effect.
  const [chosen, setChosen] = useState(() => lstSavedFolder.map(({ collection_id }) => String(collection_id)));
  // Empty until there is data, so the list can show its footer with the spinner or the problem
  // meanwhile.
  const folders = data ?? NONE;

  // Works on the latest ids and not on those of the last render, so two quick taps both count.
  // With ['3', '5'], a tap on 5 leaves ['3'] and a tap on 7 gives ['3', '5', '7'].
  const toggle = (id: string) =>
    setChosen((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  return (
    <View style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <FlatList
        data={folders}
        keyExtractor={({ collection_id }) => String(collection_id)}
        extraData={chosen}
        renderItem={({ item }) => {
          const id = String(item.collection_id);
          return <FolderRow folder={item} isChosen={chosen.includes(id)} onTapped={() => toggle(id)} />;
        }}
        ItemSeparatorComponent={Line}
        ListFooterComponent={
          <>
            {isLoading ? <ActivityIndicator color={Colors.primary} style={styles.busy} /> : null}
            {problem ? <LoadProblem message={problem} onRetry={retry} /> : null}
          </>
        }
        style={styles.list}
      />
      <Pressable onPress={onCreateFolderRequest} style={styles.create}>
        <ImageSvgs.IconCreate />
        <Text style={styles.createTitle}>{I18n.t('Create_New_Folder')}</Text>
      </Pressable>
      <SheetButtons
        second={I18n.t('Cancel')}
        onSecond={closeDialog}
        main={buttonTitle}
        onMain={() => {
          closeDialog();
          // Filtering the loaded folders gives them in the order of the list, not of the taps. An
          // id chosen from the start that isn't among them drops out. The result may be empty, and
          // `onSubmit` is called even then.
          onSubmit(folders.filter(({ collection_id }) => chosen.includes(String(collection_id))));
        }}
      />
    </View>
  );
};

const Line = () => <View style={styles.line} />;

/**
 * Keeps no state: the tick follows `isChosen`, so `toggle` in the sheet is what changes it. A
 * folder without a count reads as (0).
 */
const FolderRow = ({
  folder: { collection_name, count, thumbnail },
  isChosen,
  onTapped,
}: {
  folder: FolderRecord;
  isChosen: boolean;
  onTapped: () => void;
}) => (
  <Pressable role="checkbox" aria-checked={isChosen} onPress={onTapped} style={styles.row}>
    <NetWorkImage source={{ uri: thumbnail }} contentFit="cover" style={styles.picture} />
    <Text numberOfLines={2} style={styles.name}>{`${collection_name} (${count ?? 0})`}</Text>
    {isChosen ? <ImageSvgs.Checked width={16} height={16} /> : <ImageSvgs.CheckEmpty width={16} height={16} />}
  </Pressable>
);

/**
 * The sheet has a fixed height of 600 at most, and the list takes what the title and the buttons
 * leave. Many folders therefore scroll, and the buttons stay in view.
 */
const styles = StyleSheet.create({
  sheet: { height: Math.min(600, DeviceHelper.hp(90)), padding: 15 },
  title: { marginBottom: 15, fontFamily: Fonts.Urbanist_SemiBold, fontSize: 18, color: Colors.grey4 },
  list: { flex: 1 },
  busy: { padding: 15 },
  line: { height: 1, backgroundColor: Colors.grey6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 10 },
  picture: { width: 60, height: 60, borderRadius: 5, overflow: 'hidden' },
  name: { flex: 1, fontFamily: Fonts.Urbanist_SemiBold, fontSize: 18 },
  create: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 12 },
  createTitle: { fontSize: 16, color: Colors.grey4, textDecorationLine: 'underline' },
});
