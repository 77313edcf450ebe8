/*
 * Connects `useEditing`, its controls and `EditableRow` to a paged list whose backend is an array
 * in memory. A delete changes the array first, and the refresh that follows reads it again.
 */
import {View} from 'react-native'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {EditButton, EditFooter} from './controls'
import {useEditing} from './use-editing'
import {EditableRow} from '.'

const card = {padding: 16, lineHeight: 20}

/**
 * Defined outside `Names`, so it stays the same function and rows needn't be drawn again.
 */
const drawName = ({id}: {id: string}) => <Text style={card}>{id}</Text>

function Names() {
  const {editing, list} = useEditing(usePagination({getData: getNames}), removeNames)
  return (
    <View style={{height: 360}}>
      <EditButton editing={editing} />
      <PagedList
        list={list}
        renderItem={({item}) => <EditableRow editing={editing} row={item} name={item.id} drawCard={drawName} />}
      />
      <EditFooter editing={editing} />
    </View>
  )
}

let names = ['布洛芬缓释胶囊', '维生素C咀嚼片', '医用外科口罩', '电子血压计'].map((id) => ({id}))
/**
 * All names come as one page, and `total` equals their number, also after a delete.
 */
const getNames = async () => ({data: names, total: names.length})
const removeNames = async (rows: readonly {id: string}[]) => {
  names = names.filter(({id}) => !rows.some((row) => row.id === id))
}

export default {滑动或编辑后删除: Names} satisfies Demos
