import { Colors } from '@/theme';

export const PAGE = { flex: 1, backgroundColor: Colors.WHITE };
