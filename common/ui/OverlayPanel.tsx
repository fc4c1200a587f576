import { Component, type ReactNode } from 'react';
import {
  Animated,
  Dimensions,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { colors, layers } from '../theme';
import { FADE_MS, fadeTo } from './fadeTo';
import { ANIMATION_TPYES } from './panelAnimations';

interface Props {
  visible?: boolean;
  /** Runs when the closing animation has ended. */
  onClose: () => void;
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
  static readonly ANIMATION_TPYES = ANIMATION_TPYES;

  private readonly opacity = new Animated.Value(0);
  private closeTimer?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    if (this.props.visible !== false) this._onShow();
  }

  override componentDidUpdate(previous: Props) {
    if (previous.visible === this.props.visible) return;
    if (this.props.visible === false) this.opacity.setValue(0);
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
    fadeTo(this.opacity, 1);
  };

  _onHide = () => {
    if (this.isClosing) return;
    fadeTo(this.opacity, 0);
    this.closeTimer = setTimeout(() => {
      this.closeTimer = undefined;
      this.props.onClose();
    }, FADE_MS);
  };

  private _cancelClose() {
    clearTimeout(this.closeTimer);
    this.closeTimer = undefined;
  }

  private _slide(animationType: number) {
    const from = (direction: 1 | -1) =>
      this.opacity.interpolate({
        inputRange: [0, 1],
        outputRange: [direction * Dimensions.get('window').width, 0],
      });
    if (animationType === ANIMATION_TPYES.SLIDE_UP) return { transform: [{ translateY: from(1) }] };
    if (animationType === ANIMATION_TPYES.SLIDE_DOWN)
      return { transform: [{ translateY: from(-1) }] };
    if (animationType === ANIMATION_TPYES.SLIDE_LEFT)
      return { transform: [{ translateX: from(1) }] };
    return null;
  }

  override render() {
    const { visible, children, style, contentStyle, componentType, backgroundDisabled } =
      this.props;
    const { animationType = ANIMATION_TPYES.SLIDE_UP } = this.props;
    if (visible === false) return null;

    return (
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.overlay,
          animationType === ANIMATION_TPYES.SLIDE_UP && styles.atBottom,
          animationType === ANIMATION_TPYES.SLIDE_LEFT && styles.atRight,
          { opacity: this.opacity },
          style,
        ]}
      >
        {componentType !== 'Float' && (
          <Pressable
            aria-label="关闭"
            style={[StyleSheet.absoluteFill, styles.background]}
            onPress={backgroundDisabled ? undefined : this._onHide}
          />
        )}
        <Animated.View style={[styles.content, this._slide(animationType), contentStyle]}>
          {children}
        </Animated.View>
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  overlay: { zIndex: layers.panel, pointerEvents: 'box-none' },
  atBottom: { justifyContent: 'flex-end' },
  atRight: { flexDirection: 'row', justifyContent: 'flex-end' },
  background: { backgroundColor: colors.dim },
  content: { backgroundColor: colors.white },
});
