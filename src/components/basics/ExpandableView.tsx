/*
 * Keeps whether a section is open and draws its children only then. A tap, the handle in `ref` and
 * a changed `initialIsExpandValue` all set the same state, and an effect reports the result to the
 * owner. Folding unmounts the children, so state held inside them is lost.
 */
import {
  type ComponentType,
  type PropsWithChildren,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { Pressable } from './Pressable';
import { Text } from './Text';

/**
 * Both calls set a fixed state, so repeating one changes nothing and tells the owner nothing.
 */
export interface ExpandableViewHandle {
  expand: () => void;
  collapse: () => void;
}

interface Props {
  ref?: Ref<ExpandableViewHandle>;
  title?: string;
  titleTextStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  /** In place of the title. */
  TitleComponent?: ComponentType;
  /** In place of the whole header. */
  CustomHeader?: ComponentType;
  initialIsExpandValue?: boolean;
  /** False leaves opening to `expand` alone. */
  touchToExpand?: boolean;
  /** Told at first and whenever it changes. */
  onIsExpandChanged?: (isExpanded: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A section that a tap on its header opens and folds. */
export const ExpandableView = ({
  ref,
  title = '',
  titleTextStyle,
  titleContainerStyle,
  TitleComponent,
  CustomHeader,
  initialIsExpandValue = false,
  touchToExpand = true,
  onIsExpandChanged,
  containerStyle,
  children,
}: PropsWithChildren<Props>) => {
  const [isExpanded, setIsExpanded] = useState(initialIsExpandValue);
  // Remembers the last prop value seen, to tell a changed prop from a plain new render. If the
  // user opens a section whose prop is false, it stays open while the prop stays false; when the
  // prop turns true and later false again, the second change folds it.
  const [initial, setInitial] = useState(initialIsExpandValue);
  if (initial !== initialIsExpandValue) {
    // Setting state during render makes React draw again before it goes on to the children. This
    // line ends the loop: without it the two values would differ on every pass.
    setInitial(initialIsExpandValue);
    setIsExpanded(initialIsExpandValue);
  }
  useImperativeHandle(ref, () => ({ expand: () => setIsExpanded(true), collapse: () => setIsExpanded(false) }), []);

  // Sees the owner's latest callback without being a dependency, so a new function on each render
  // doesn't cause another report.
  const tell = useEffectEvent(() => onIsExpandChanged?.(isExpanded));
  useEffect(() => tell(), [isExpanded]);

  // The frame and `containerStyle` apply only while the section is open.
  return (
    <View style={isExpanded && [styles.frame, containerStyle]}>
      <Pressable aria-expanded={isExpanded} disabled={!touchToExpand} onPress={() => setIsExpanded(!isExpanded)}>
        {CustomHeader ? (
          <CustomHeader />
        ) : (
          <View style={[styles.header, titleContainerStyle]}>
            {TitleComponent ? <TitleComponent /> : <Text style={[styles.title, titleTextStyle]}>{title}</Text>}
            <ImageSvgs.ArrowDown style={isExpanded && styles.turned} />
          </View>
        )}
      </Pressable>
      {isExpanded ? children : null}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { padding: 2, borderRadius: 9, backgroundColor: Colors.blue1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 15,
    paddingHorizontal: 20,
    borderRadius: 8,
    backgroundColor: Colors.grey6,
  },
  title: { fontSize: 16, color: Colors.black4 },
  turned: { transform: [{ rotate: '180deg' }] },
});
