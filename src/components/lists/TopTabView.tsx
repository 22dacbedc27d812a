/*
 * Keeps the index of the open tab, draws the row of tabs and calls renderTab for that one index. A
 * tap passes through `tap`, which may ask the owner first, and then through goToTab, which changes
 * the state, scrolls the row and tells the owner. The handle given through `ref` calls goToTab
 * directly. Each tab notes its left edge when it is laid out, and goToTab needs those edges to
 * scroll.
 */
import { type ComponentType, Fragment, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';

export interface TopTabItem {
  title?: string;
  /** Drawn in the place of the title. */
  titleComponent?: ComponentType;
}

/**
 * Moves made through the handle skip onBeforeTabChange, but still call onTabChanged when the tab
 * really changes.
 */
export interface TopTabHandle {
  backToFirstTab: () => void;
  goToTab: (index: number) => void;
}

interface Props {
  ref?: Ref<TopTabHandle>;
  tabs: readonly TopTabItem[];
  /**
   * Read on the first render only; later changes of this prop do not move the tab. Use the handle
   * for that.
   */
  initialIndexTab?: number;
  /**
   * Called on each render, for the open tab alone. The contents share one place in the tree, so
   * two tabs that return the same component without a key also share its state.
   */
  renderTab: (index: number) => ReactNode;
  onTabChanged?: (index: number) => void;
  /** Asked before a tap changes the tab; false lets it stay. */
  onBeforeTabChange?: (index: number) => Promise<boolean>;
  /** "highlight" colours the open tab's title, "indicator" draws a bar under it, "mixed" does both. */
  tabType?: 'highlight' | 'indicator' | 'mixed';
  isShowSeparator?: boolean;
  /** The tabs share the width; else the row scrolls sideways. */
  fitWidthTab?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
  customTabsContainerStyle?: StyleProp<ViewStyle>;
  customTabTitleStyle?: StyleProp<TextStyle>;
  customSelectedTabTitleStyle?: StyleProp<TextStyle>;
  customIndicatorStyle?: StyleProp<ViewStyle>;
}

/** A row of tabs with the content of the open one below it. */
export const TopTabView = ({
  ref,
  tabs,
  initialIndexTab = 0,
  renderTab,
  onTabChanged,
  onBeforeTabChange,
  tabType = 'highlight',
  isShowSeparator = true,
  fitWidthTab = true,
  ...styling
}: Props) => {
  const [open, setOpen] = useState(initialIndexTab);
  const row = useRef<ScrollView>(null);
  // A ref rather than state, since the edges are needed only when scrolling and should not cause a
  // render.
  const lefts = useRef<number[]>([]);

  const goToTab = (index: number) => {
    // Choosing the open tab again neither scrolls nor calls onTabChanged.
    if (index === open) return;
    setOpen(index);
    // The tab before it stays in sight, so that one can see there is more.
    row.current?.scrollTo({ x: lefts.current[index - 1] ?? 0 });
    // Told only of changes, so the owner does not hear of the initial tab.
    onTabChanged?.(index);
  };
  // Without a dependency list the handle is renewed after each render, so goToTab compares with
  // the tab that is open now.
  useImperativeHandle(ref, () => ({ backToFirstTab: () => goToTab(0), goToTab }));

  // Without onBeforeTabChange nothing is awaited and the tab changes within the tap itself. With
  // it, the tab stays as it is until the promise settles, and the question is asked even for a tap
  // on the open tab.
  const tap = async (index: number) => {
    if (!onBeforeTabChange || (await onBeforeTabChange(index))) goToTab(index);
  };

  // The tabs are keyed by position. In the title's styles the later ones win, so the owner's style
  // for the selected title overrides both the built-in colours and customTabTitleStyle.
  const cells = tabs.map(({ title, titleComponent: Title }, index) => {
    const isOpen = index === open;
    return (
      <Fragment key={index}>
        {isShowSeparator && index > 0 ? <View style={styles.separator} /> : null}
        <Pressable
          role="tab"
          aria-selected={isOpen}
          onPress={() => void tap(index)}
          onLayout={({ nativeEvent }) => {
            // Measured from the row's own left edge. With edges 0, 90 and 200, going to tab 2
            // scrolls to 90; for tab 0 there is no tab before it, and the row goes to 0.
            lefts.current[index] = nativeEvent.layout.x;
          }}
          style={[styles.tab, fitWidthTab && styles.equal]}
        >
          {Title ? (
            <Title />
          ) : (
            <Text
              style={[
                styles.title,
                tabType !== 'indicator' && (isOpen ? styles.open : styles.closed),
                styling.customTabTitleStyle,
                isOpen && styling.customSelectedTabTitleStyle,
              ]}
            >
              {title}
            </Text>
          )}
          {tabType !== 'highlight' && isOpen ? <View style={[styles.indicator, styling.customIndicatorStyle]} /> : null}
        </Pressable>
      </Fragment>
    );
  });

  // Only "highlight" underlines the whole row; the other types mark the open tab with its own bar.
  const tabRow = [styles.row, tabType === 'highlight' && styles.underlined, styling.customTabsContainerStyle];
  return (
    <View style={[styles.view, styling.customContainerStyle]}>
      {fitWidthTab ? (
        <View role="tablist" style={tabRow}>
          {cells}
        </View>
      ) : (
        <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} style={styles.scrolling}>
          <View role="tablist" style={tabRow}>
            {cells}
          </View>
        </ScrollView>
      )}
      <View style={styles.content}>{renderTab(open)}</View>
    </View>
  );
};

/**
 * A ScrollView grows by default, so flexGrow: 0 keeps the sideways row at the height of its tabs
 * and leaves the rest to the content.
 */
const styles = StyleSheet.create({
  view: { flex: 1 },
  scrolling: { flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  underlined: { borderBottomWidth: 0.5, borderBottomColor: Colors.grey1 },
  separator: { width: 1, height: '60%', backgroundColor: Colors.grey5 },
  tab: { paddingVertical: 16, paddingHorizontal: 7, alignItems: 'center' },
  equal: { flex: 1 },
  title: { textAlign: 'center', fontSize: 13 },
  open: { fontFamily: Fonts.Urbanist_Medium, color: Colors.primary },
  closed: { color: Colors.grey2 },
  indicator: { position: 'absolute', left: 17, right: 17, bottom: 9, height: 2, backgroundColor: Colors.primary },
  content: { flex: 1 },
});
