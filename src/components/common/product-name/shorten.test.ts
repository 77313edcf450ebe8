import {shorten} from './shorten'

const LONG = '家用医疗级智能静音便携式制氧机 含加湿杯、鼻氧管与备用滤芯'

test.each([
  {name: '蒙脱石散 3g×10袋', size: '3g×10袋', shown: '蒙脱石散 3g×10袋'},
  // A size must not be broken in two.
  {name: '布洛芬缓释胶囊 0.3g×24粒', size: '0.3g×24粒', shown: '布洛芬缓释胶囊\n0.3g×24粒'},
  {name: '上臂式电子血压计 标准款', size: null, shown: '上臂式电子血压计\n标准款'},
  {name: `${LONG}5升机`, size: '5升机', shown: '家用医疗级智能静音便携式制氧机 含加… 5升机'},
  {name: `${LONG} 5升机`, size: null, shown: '家用医疗级智能静音便携式制氧机 含加… 5升机'},
  {
    name: '对乙酰氨基酚混悬滴剂（儿童草莓口味） 100ml×3瓶',
    size: null,
    shown: '对乙酰氨基酚混悬滴剂（儿童… 100ml×3瓶',
  },
  // This name doesn't end with a size, so there is nothing to keep.
  {name: LONG, size: '5升机', shown: LONG},
  {name: '苯磺酸氨氯地平片 5mg×28片', size: '5mg×28片', line: 6.4, shown: '苯磺酸氨氯… 5mg×28片'},
])('two lines show "$shown"', ({name, size, line = 11, shown}) => expect(shorten(name, size, line, 2)).toBe(shown))
