import { Component, isValidElement, type ReactNode } from 'react';
import {
  Animated,
  Dimensions,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { clip } from '@/platform/views/clip';
import { ANIMATION_TYPES } from '@/stores/app/panelAnimations';
import { colors, layers } from '../../theme';
import { Touchable } from '../buttons/Touchable';
import { BottomBar } from '../edges/BottomBar';
import { FADE_MS, fadeTo, springTo } from '../motion/fadeTo';
import { scaleSize } from '../scaleSize';
import { ModalView } from './ModalView';

const { SLIDE_UP, SLIDE_DOWN, SLIDE_LEFT } = ANIMATION_TYPES;

interface Props {
  /** For the one that lies over the whole app. */
  level?: number;
  visible?: boolean;
  /** Runs when the closing animation has ended. Without it the panel can't be closed. */
  onClose?: () => void;
  /** One element. What it holds in a prop named `component` is drawn above the panel. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  animationType?: number;
  /** "Float" has no dimmed background and lets touches beside the content through. */
  componentType?: string | null;
  backgroundDisabled?: boolean;
}

/** A dimmed layer over the window, with a block of content at one of its edges. */
export class OverlayPanel extends Component<Props> {
  static readonly ANIMATION_TYPES = ANIMATION_TYPES;

  private readonly opacity = new Animated.Value(0);
  /** 1 while the content is away, 0 when it is in its place. */
  private readonly offset = new Animated.Value(1);
  private readonly travel = Dimensions.get('window').width;
  private closeTimer?: ReturnType<typeof setTimeout>;
  private wasHidden = false;
  /** Content that follows a hidden one starts afresh, also if it is of the same kind. */
  private contentKey = 0;

  override componentDidMount() {
    if (this.props.visible !== false) this._onShow();
  }

  override componentDidUpdate(previous: Props) {
    if (previous.visible === this.props.visible) return;
    if (this.props.visible === false) this._reset();
    else this._onShow();
  }

  override componentWillUnmount() {
    this._cancelClose();
  }

  get isClosing() {
    return this.closeTimer !== undefined;
  }

  /** Also takes back a closing that is under way, which would wipe the new content. */
  _onShow = () => {
    this._cancelClose();
    if (this.wasHidden) this.contentKey += 1;
    this.wasHidden = false;
    fadeTo(this.opacity, 1);
    springTo(this.offset, 0);
  };

  _onHide = () => {
    if (!this.props.onClose) return console.warn('onClose function is required !!');
    if (this.isClosing) return;
    this.wasHidden = this.props.visible !== false;
    fadeTo(this.opacity, 0);
    springTo(this.offset, 1);
    this.closeTimer = setTimeout(() => {
      this.closeTimer = undefined;
      this.props.onClose?.();
    }, FADE_MS);
  };

  private _cancelClose() {
    clearTimeout(this.closeTimer);
    this.closeTimer = undefined;
  }

  private _reset() {
    this._cancelClose();
    this.wasHidden = false;
    this.opacity.setValue(0);
    this.offset.setValue(1);
  }

  private _slide(animationType: number) {
    const from = (distance: number) =>
      this.offset.interpolate({ inputRange: [0, 1], outputRange: [0, distance] });
    if (animationType === SLIDE_UP) return [{ translateY: from(this.travel) }];
    if (animationType === SLIDE_DOWN) return [{ translateY: from(-this.travel) }];
    if (animationType === SLIDE_LEFT) return [{ translateX: from(this.travel) }];
    return [];
  }

  override render() {
    const { visible, children, style, contentStyle, componentType, backgroundDisabled } =
      this.props;
    const { animationType = SLIDE_UP, level } = this.props;
    if (visible === false) return null;

    const isClear = StyleSheet.flatten(contentStyle)?.backgroundColor === 'transparent';
    const isAtBottom = animationType === SLIDE_UP;
    const isAtRight = animationType === SLIDE_LEFT;
    const poster = isValidElement<{ component?: ReactNode }>(children) && children.props.component;

    return (
      <ModalView
        level={level}
        isModal={componentType !== 'Float'}
        style={[
          StyleSheet.absoluteFill,
          styles.overlay,
          isAtBottom && styles.atBottom,
          isAtRight && styles.atRight,
          { opacity: this.opacity },
          style,
        ]}
      >
        {componentType !== 'Float' && (
          <Touchable
            activeOpacity={1}
            role="none"
            aria-label="关闭"
            style={[StyleSheet.absoluteFill, styles.background]}
            onPress={backgroundDisabled ? undefined : this._onHide}
          />
        )}
        {!!poster && (
          <View key={this.contentKey} style={styles.poster}>
            <View style={styles.overPoster} />
            {poster}
          </View>
        )}
        <Animated.View style={[styles.area, { transform: this._slide(animationType) }]}>
          {!componentType && (isAtBottom || isAtRight) && <View style={styles.backing} />}
          <BottomBar style={styles.aboveSystemBar}>
            <View
              key={this.contentKey}
              style={[styles.content, isClear && styles.clear, contentStyle]}
            >
              {children}
            </View>
          </BottomBar>
        </Animated.View>
      </ModalView>
    );
  }
}

const styles = StyleSheet.create({
  overlay: { zIndex: layers.panel, ...clip, pointerEvents: 'box-none' },
  atBottom: { justifyContent: 'flex-end' },
  atRight: { flexDirection: 'row', justifyContent: 'flex-end' },
  background: { backgroundColor: colors.dim },
  area: { pointerEvents: 'box-none' },
  // Reaches past the window's edge, so that no gap opens while the spring overshoots.
  backing: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: -100,
    bottom: -100,
    backgroundColor: colors.white,
  },
  aboveSystemBar: { flexGrow: 1, pointerEvents: 'box-none' },
  content: { flexGrow: 1, backgroundColor: colors.white },
  clear: { pointerEvents: 'box-none' },
  // What the panel leaves of the window.
  poster: { flex: 1, alignItems: 'center', paddingBottom: 10, pointerEvents: 'box-none' },
  overPoster: { height: scaleSize(50, { maxLock: true }), flexShrink: 1, pointerEvents: 'none' },
});
