import { StyleSheet } from 'react-native';

export const Layout = StyleSheet.create({
  flex: { flex: 1 },
  flexCenter: { alignItems: 'center', alignSelf: 'center' },
  flexTrailing: { alignItems: 'flex-end' },
  flexStart: { alignItems: 'flex-start' },
  flexMid: { justifyContent: 'center' },
  flexBottom: { justifyContent: 'flex-end' },
  flexCenterMid: { alignItems: 'center', justifyContent: 'center' },
  flexRow: { flexDirection: 'row' },
  flexRowCenter: { flexDirection: 'row', alignItems: 'center' },
  flexRowAround: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  flexRowBetween: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  flexWrapTop: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'flex-start',
  },
  flexEnd: { justifyContent: 'flex-end' },
  flexBetween: { justifyContent: 'space-between' },
  flexFullBetween: { justifyContent: 'space-between', width: '100%' },
  flexTop: { flexDirection: 'row', justifyContent: 'flex-start' },
  midWidhtFull: { maxWidth: '80%' },
  widthFull: { width: '100%' },
  heightFull: { height: '100%' },
  positionRelative: { position: 'relative' },
  positionAbsolute: { position: 'absolute' },
  /** For what takes the focus of a modal that opens by itself. */
  noFocusRing: { outlineStyle: 'solid', outlineWidth: 0 },
});
