import { useRef, type ComponentRef } from 'react'
import { Pressable, StyleSheet, TextInput } from 'react-native'
import { isIOS } from '@/platform/build'
import { Icon } from '@/ui/icons'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { toStyle } from '@/ui/text'

type SearchInputProps = { searchText: string; onSetSearch: (text: string) => void }

export function SearchInput({ searchText, onSetSearch }: SearchInputProps) {
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  return (
    <Pressable style={styles.bar} onPress={() => input.current?.focus()}>
      <Icon name="icon-search" size={16} color="gray" />
      <TextInput
        ref={input}
        value={searchText}
        onChangeText={onSetSearch}
        placeholder="Search Events"
        placeholderTextColor={palette.gray}
        accessibilityLabel="Search Events"
        autoCorrect={false}
        allowFontScaling={false}
        style={[toStyle({ bold: true, size: 16 }), styles.input]}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fs(12),
    margin: fs(16),
    paddingHorizontal: fs(16),
    paddingVertical: isIOS ? fs(13) : 0,
    borderWidth: 1,
    borderRadius: fs(12),
    borderColor: palette.mercury,
    backgroundColor: palette.hawkesBlue,
  },
  input: { width: '70%', minHeight: isIOS ? 0 : fs(44), padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
})
